using InputSystemTools;
using SaveSystem;
using Tools;

namespace InputTools;

/// <summary>
/// Stores the player's bindings as one option per action asset. They have no file of their own: options are saved with the slot,
/// and loading a slot applies its bindings.
/// </summary>
public sealed class ControlBindingSaveDataHolder : BasicSaveData
{
    public const string BindingSuffixKey = "_binding";

    [Authored] private InputActionsArrayDataHolder _inputActionList = null!;
    [Authored] private InputActionDataList _allActions = null!;

    private readonly Subject<InputAction> _onActionSaved = new();
    private readonly Subject<Unit> _onAllActionChanged = new();
    private readonly Dictionary<string, StringOption> _options = [];

    /// <summary>Emits an action after its bindings were saved.</summary>
    public Observable<InputAction> OnActionSaved => _onActionSaved;

    public Observable<Unit> OnAllActionChanged => _onAllActionChanged;

    public override int LoadPriority => 0;

    public override string ReadSaveFileContent(string saveFolder) => "";

    public override bool SaveFileExists(string saveFolder) => true;

    public override bool CanDisplaySavefeedback() => false;

    public override void LoadDefaultData() => LoadAllBindings();

    public StringOption GetOption(string inputKey)
    {
        var key = inputKey + BindingSuffixKey;
        return _options.TryGetValue(key, out var option) ? option : _options[key] = new StringOption(key, "");
    }

    /// <summary>Applies the stored binding overrides; does nothing if there are none.</summary>
    public void LoadBinding(InputActionAsset actions, string key)
    {
        if (GetOption(key).Value is { Length: > 0 } overrides)
            actions.LoadOverrides(overrides);
    }

    public void SaveBinding(InputActionAsset actions, string key)
    {
        var overrides = actions.SaveOverrides();
        GetOption(key).SetOption(overrides);
        Log.Info(overrides);
    }

    /// <summary>Saves the current bindings of an action.</summary>
    public void Save(InputAction action)
    {
        var data = Find(action);
        SaveBinding(data.Actions, data.Key);
        _onActionSaved.OnNext(action);
    }

    /// <summary>Restores the action's default controls. An action that has taken one of them gets its own defaults back too.</summary>
    public void ResetToDefault(InputAction action)
    {
        string[] restored = [.. action.Bindings.Where(static binding => binding.Override != null).Select(static binding => binding.DefaultPath)];
        action.RemoveOverrides();
        Save(action);
        foreach (var path in restored)
            foreach (var conflict in _allActions.FindConflicts(action, path).ToArray())
                ResetToDefault(conflict.Action);
    }

    public void ResetAllToDefault()
    {
        foreach (var data in _inputActionList.Value)
        {
            GetOption(data.Key).ResetToDefault();
            data.Actions.RemoveOverrides();
        }

        _onAllActionChanged.OnNext(Unit.Default);
    }

    protected override void ClearContent() { }

    protected override void SaveProcess(string saveFolder) { }

    protected override void LoadProcess(string saveFolder) => LoadAllBindings();

    private void LoadAllBindings()
    {
        foreach (var data in _inputActionList.Value)
            LoadBinding(data.Actions, data.Key);
        _onAllActionChanged.OnNext(Unit.Default);
    }

    private InputActionsData Find(InputAction action) =>
        _inputActionList.GetActionsDataFromAction(action)
        ?? throw new ArgumentException($"{action.Id} belongs to none of the actions in {_inputActionList.Id}.", nameof(action));
}
