/*
 * The parts of one cell in the battle list. Each finds the BattleRecordDataContainer above it and
 * follows its battle or its saved result, so filling the container updates the cell without calls
 * between the views. Most skip null, and so keep what they last showed when the cell is emptied;
 * hiding the cards is left to BattleRecordElementDisplayer.
 */
using CharacterSkins;
using RPG2D;
using Tools;
using UITools;

/// <summary>Shows the card of a battle that was won, or the empty card of one that was not.</summary>
public sealed class BattleRecordElementDisplayer : Component
{
    [Authored] private SceneObject _unlockedContent = null!;
    [Authored] private SceneObject _lockedContent = null!;

    protected override void OnCreated()
    {
        var record = this.GetAbove<BattleRecordDataContainer>()!;
        // Three outcomes: null without a battle, which hides both cards, true with a saved result,
        // and false for a battle without one.
        record.BattleData.Derive(record.BattleSavedData, static (battle, result) => battle == null ? (bool?)null : result != null)
            .Subscribe(isWon =>
            {
                _unlockedContent.SetActive(isWon == true);
                _lockedContent.SetActive(isWon == false);
            })
            .AddTo(this);
    }
}

/// <summary>Shows the opponent's name and look.</summary>
public sealed class BattleRecordElementNPCView : Component
{
    [Authored] private Label _npcNameText = null!;

    protected override void OnCreated() => this.GetAbove<BattleRecordDataContainer>()!.BattleData.WhereNotNull().Subscribe(battle => Show(battle.NpcData)).AddTo(this);

    private void Show(NPCData npc)
    {
        // Inactive objects are searched too, since the look may be hidden at this moment.
        this.GetBelow<CharacterSkinDataContainer>(includeInactive: true)!.SetValue(npc.GetSkin());
        this.Get<NPCReactiveDataContainer>()?.SetValue(npc);
        _npcNameText.Text = npc.Name?.ToString() ?? "";
    }
}

/// <summary>
/// Shows the best score and passes the star count on to the star views.
/// </summary>
public sealed class BattleRecordElementScoreView : Component
{
    [Authored] private Label _scoreText = null!;
    [Authored] private BattleRecordElementStarDisplayView[] _starElements = [];

    protected override void OnCreated() => this.GetAbove<BattleRecordDataContainer>()!.BattleSavedData.WhereNotNull().Subscribe(Show).AddTo(this);

    private void Show(BattleSavedData result)
    {
        _scoreText.Text = result.BestScore.ToCultureString();
        // The place in the array is the star's rank, so the elements must be in display order.
        for (var i = 0; i < _starElements.Length; i++)
            _starElements[i].Init(i, result.Stars);
    }
}

public sealed class BattleRecordElementStarDisplayView : Component
{
    [Authored] private Image _completeStarImage = null!;
    [Authored] private Image _notCompleteStarImage = null!;

    /// <summary>
    /// Exactly one image is on: with 2 stars, indexes 0 and 1 are complete and index 2 is not.
    /// </summary>
    public void Init(int index, int nStars) => (_completeStarImage.Enabled, _notCompleteStarImage.Enabled) = (index < nStars, index >= nStars);
}

/// <summary>Highlights a battle won with three stars.</summary>
public sealed class BattleRecordElementBackgroundColorView : BasicImage
{
    [Authored] private Material? _fullStarMaterial;
    [Authored] private Material? _notFullStarMaterial;

    /// <summary>
    /// Subscribes on enabling, not on creation, and only for as long as the component is enabled.
    /// </summary>
    protected override void OnEnabled() => this.GetAbove<BattleRecordDataContainer>()!.BattleSavedData
        .WhereNotNull()
        .Subscribe(result => SetMaterial(result.Stars == 3 ? _fullStarMaterial : _notFullStarMaterial))
        .AddToEnabled(this);
}

/// <summary>Takes the colour of the battle's background.</summary>
public sealed class BattleRecordElementBorderColorView : BasicImage
{
    [Authored] private BattleDataList _gameBattles = null!;

    /// <summary>
    /// White stands in when the battle is not in the list or gives no material or colour.
    /// </summary>
    protected override void OnEnabled() => this.GetAbove<BattleRecordDataContainer>()!.BattleSavedData
        .WhereNotNull()
        .Subscribe(result => SetColor(_gameBattles.Get(result.Key)?.BackgroundMaterial?.GetColor("_Color2") ?? Color.White))
        .AddToEnabled(this);
}

public sealed class BattleRecordStartBattleButton : BasicButton
{
    public override void ClickAction()
    {
        // Reads the battle at the click, because the cell can be given another one; an empty cell
        // does nothing.
        if (this.GetAbove<BattleRecordDataContainer>()!.BattleData.Value is { } battle)
            BattleManager.Instance.StartBattle(battle);
    }
}
