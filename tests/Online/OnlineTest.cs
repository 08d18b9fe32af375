using System.Security.Cryptography;
using ErrorSystem;
using PlayFabHelper;
using SaveSystem;
using SceneTools;
using Tests.GameFlowTests;
using Tools;
using UIFlow;

namespace Tests.OnlineTests;

/// <summary>The real game, connected to the real server, on as many devices as the test names.</summary>
public abstract class OnlineTest : TitleTest
{
    protected const string Email = "yukiko@example.org", Password = "s3cret!pass";

    private readonly string _devices;
    private readonly List<FileStream> _unreadable = [];

    protected OnlineTest() => _devices = Files.DataFolder;

    protected TestBackend Backend { get; } = new();

    protected static BaseCloudSaveData Cloud => Assets.Load<BaseCloudSaveData>("Saves/Cloud");

    protected static PlayFabCredentialSaveDataHolder Credentials => Assets.Load<PlayFabCredentialSaveDataHolder>("Saves/Credentials");

    protected static string Slot => Cloud.GetCurrentSaveDirectory();

    /// <summary>A text in the slot that stands for what the player has achieved.</summary>
    protected static string Progress
    {
        get => Assets.Load<CharacterNameSavedDataHolder>("Saves/RivalName").CharacterName;
        set => Assets.Load<CharacterNameSavedDataHolder>("Saves/RivalName").ChangeName(value);
    }

    protected static int ReviewedWords => Reviews.GetAll().Count(static word => word.HistoryCount > 0);

    /// <summary>The archive in the only account; set, it counts as another device's upload.</summary>
    protected byte[] CloudCopy
    {
        get => Backend.Server.Database.Value<byte[]>("SELECT content FROM files")!;
        set => Backend.Server.Database.Run("UPDATE files SET content = $1, checksum = $2", value, Convert.ToHexStringLower(SHA256.HashData(value)));
    }

    /// <summary>All texts that are on screen.</summary>
    protected static string Shown => string.Join('\n', Scenes.FindAll<Label>().Where(static label => label.Object.ActiveInHierarchy).Select(static label => label.Text));

    /// <summary>The errors that were reported to the player since the device was switched on.</summary>
    protected List<IError> Errors { get; } = [];

    public override void Dispose()
    {
        MainThread.WorksInline = true;
        _unreadable.ForEach(static file => file.Dispose());
        base.Dispose();
        Backend.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Holds the file open alone until the test ends. Nobody else can read it, not even an administrator, but the game can move it.</summary>
    protected void MakeUnreadable(string file) =>
        _unreadable.Add(new FileStream(file, FileMode.Open, FileAccess.ReadWrite, OperatingSystem.IsWindows() ? FileShare.Delete : FileShare.None));

    /// <summary>Closes the running game, and shows the title on the device.</summary>
    protected void SwitchOn(string device, bool isConnected = true, Action? whileOff = null)
    {
        Restart();
        whileOff?.Invoke();
        Files.DataFolder = $"{_devices}/{device}";
        File.Delete($"{Files.DataFolder}/online.json");
        if (isConnected)
            File.Copy(Backend.Server.SettingsFile, $"{Files.DataFolder}/online.json");
        Errors.Clear();
        ErrorManager.Instance.OnError.Subscribe(Errors.Add);
        StartGame();
    }

    /// <summary>Begins a game that is past its introduction and its tutorials.</summary>
    protected void NewGame(string device, string scene = "takamatsu_square", bool isConnected = true)
    {
        SwitchOn(device, isConnected);
        PrepareSlot(scene);
        SaveManager.Instance.Load();
        WaitForScene();
    }

    protected static string PrepareSlot(string scene = "takamatsu_square")
    {
        var slot = SaveManager.Instance.GenerateNewSaveSlot(SaveManager.DefaultSaveDirectory);
        Assets.Load<SceneTagSaveData>("Travel/CurrentScene").WriteData(slot, new() { Scene = Assets.Load<SceneReferenceHolder>($"Travel/{scene}").Tag });
        Assets.Load<Tutorial.TutorialsSavedDataHolder>("Saves/Tutorials")
            .WriteData(slot, new() { T = [.. Directory.GetFiles($"{Assets.Root}/Story/Tutorials").Select(static file => Path.GetFileNameWithoutExtension(file))] });
        return slot;
    }

    protected void Continue(string device, bool isConnected = true, Action? whileOff = null)
    {
        SwitchOn(device, isConnected, whileOff);
        ClickOn("Continue");
        WaitForScene();
    }

    /// <summary>Until the slot's scene is open, or the conflict screen.</summary>
    protected static void WaitForScene()
    {
        Seconds(1);
        while (UITools.LoadingScreen.Instance.IsVisible() || SceneLoader.Instance.IsBusy)
            Frames();
        Seconds(1);
    }

    protected static void OpenOnlineOptions()
    {
        Stack.CloseAll();
        Assets.Load<UIScreen>("Screens/Options").Open();
        Seconds(0.5);
        ClickOn("Online");
    }

    /// <summary>Writes into the fields of the open form, and sends it if it can be sent.</summary>
    protected static void FillIn(params string[] texts)
    {
        foreach (var (field, text) in Scenes.FindAll<TextField>().Where(static field => field.IsInteractable).Zip(texts))
        {
            field.Text = "";
            var (x, y) = field.Rect.ToWorld(field.Rect.Area.Center);
            Click(x, y);
            Type(text);
        }

        if (Scenes.FindAll<UITools.ProcessButton>().Any(static send => send.IsInteractable()))
            ClickOn("Send");
    }

    protected static void Link(string email = Email)
    {
        OpenOnlineOptions();
        ClickOn("Link");
        FillIn(email, Password);
        Stack.CloseAll();
        Seconds(0.5);
    }

    protected void Restore(string device)
    {
        SwitchOn(device);
        ClickOn("Restore");
        FillIn(Email, Password);
        WaitForScene();
    }

    /// <summary>Learns some words, and answers the first questions of a review.</summary>
    protected static void BeginReview(int answers)
    {
        Unlock("dictionary");
        Unlock("reviewTests");
        LearnWords(2);
        Seconds(1.5);
        ClickOn("Book");
        ClickOn("QuickReview");
        for (; answers > 0; answers--)
            new MouseHands().AnswerAndGoOn(RunningTest.CurrentQuestion!);
    }

    /// <summary>Leaves as the player does, with the last upload. False when the game stays open.</summary>
    protected static bool Quit()
    {
        Stack.CloseAll();
        Assets.Load<UIScreen>("Screens/Options").Open();
        Seconds(0.5);
        ClickOn("Quit");
        ClickOn(GameText.Parse("ExitGame/Leave"));
        for (var i = 0; i < 300 && !App.IsQuitting; i++)
            Frames();
        return App.IsQuitting;
    }

    /// <summary>The request's value, once it has ended; its failure is thrown.</summary>
    protected static T? Await<T>(Observable<T> request)
    {
        var (value, outcome) = (default(T), default(Result?));
        request.Subscribe(received => value = received, result => outcome = result);
        while (outcome == null)
            Frames();
        outcome.Value.TryThrow();
        return value;
    }
}
