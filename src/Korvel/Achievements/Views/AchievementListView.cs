/*
 * Builds a snapshot of row models each time the view is enabled and lets a recycling list draw
 * from it. The list asks for rows by index through FillRow, which reads the snapshot. Nothing here
 * listens for unlocks, so one that happens while the list is open shows after the next enabling.
 */
using MVVM;
using Tools;

namespace Achievements;

/// <summary>The model of one row in the achievement list.</summary>
public interface IAchievementElement : IImage, ITitle, IDescription, IOpacity, IBackgroundMaterial;

public sealed record AchievementElementViewModel(Sprite? Image, string? Title, string? Description, float Opacity, Material? BackgroundMaterial)
    : IAchievementElement;

/// <summary>Lists all achievements. Locked ones are faded, and locked secret ones hide their details.</summary>
public sealed class AchievementListView : Component
{
    private const string Unknown = "??";

    [Authored] private float _notUnlockedImageOpacity = 0.5f;
    [Authored] private AchievementSaveDataHolder _savedData = null!;
    [Authored] private AchievementDataList _gameAchievements = null!;
    [Authored] private Material? _unlockedBackground;
    [Authored] private Material? _notUnlockedBackground;

    private RecyclingList _list = null!;
    private AchievementElementViewModel[] _elements = [];

    protected override void OnCreated()
    {
        _list = this.Get<RecyclingList>()!;
        // Reads the field at call time, so the callback set once here also serves later snapshots.
        _list.FillRow = (row, index) => row.Get<ModelContainer>()!.SetValue(_elements[index]);
    }

    protected override void OnEnabled()
    {
        // The sort is stable: achievements with equal DisplayOrder keep their order in the data
        // list. The array must be filled before RowCount is set, because rows index into it.
        _elements = [.. _gameAchievements.Value.OrderBy(static achievement => achievement.DisplayOrder).Select(Describe)];
        _list.Clear();
        _list.RowCount = _elements.Length;
    }

    protected override void OnDisabled() => _elements = [];

    private AchievementElementViewModel Describe(AchievementData achievement)
    {
        var isUnlocked = _savedData.IsUnlocked(achievement);
        // Secrecy ends with the unlock. A locked secret achievement shows ?? for title and
        // description, but still its locked image, at the reduced opacity.
        var isHidden = achievement.IsSecret && !isUnlocked;
        return new AchievementElementViewModel(
            achievement.GetImage(isUnlocked),
            isHidden ? Unknown : achievement.Title,
            isHidden ? Unknown : achievement.Description,
            isUnlocked ? 1 : _notUnlockedImageOpacity,
            isUnlocked ? _unlockedBackground : _notUnlockedBackground);
    }
}
