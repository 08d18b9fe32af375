using Dialogue;
using Tools;

namespace Floors;

/// <summary>Moves a lift to the floor chosen in a dialogue, and fires when the lift departs.</summary>
public sealed class FloorSwitcher : BaseTrigger
{
    [Authored] private IntReactiveVariable _currentFloor = null!;
    [Authored] private FloorDataList _floors = null!;
    [Authored] private ReactiveDialogueNodeDataHolder _lastDialogue = null!;
    [Authored] private float _floorChangeTriggerDelaySec;
    [Authored] private float _soundDelaySec;
    [Authored] private float _nothingHappenedDialogueDelaySec = 0.5f;
    /// <summary>Shown when the lift is on the chosen floor already.</summary>
    [Authored] private GameText? _nothingHappenedText;

    public void OnDialogueChanged(DialogueNodeData? node)
    {
        if (_floors.GetFloorFromDialogueTrigger(node) is not { } floor)
            return;

        if (floor.Floor == _currentFloor.Value)
        {
            ShowNothingHappenFeedback();
            return;
        }

        Trigger();
        Observable.Return(floor).DelayInSec(_floorChangeTriggerDelaySec).Subscribe(SwitchFloor).AddTo(this);
    }

    public void SwitchFloor(FloorData floor)
    {
        _currentFloor.SetValue(floor.Floor);
        Observable.Return(floor).DelayInSec(_soundDelaySec).Subscribe(PlayElevatorFloorReachedSound).AddTo(this);
    }

    public void PlayElevatorFloorReachedSound(FloorData floor)
    {
        if (floor.FloorReachedSound is not { } sound || this.GetAbove<AudioSource>() is not { } source)
            return;

        source.Stop();
        source.PlayOnce(sound);
    }

    public void ShowNothingHappenFeedback()
    {
        if (_nothingHappenedText is { } text)
            After.Seconds(_nothingHappenedDialogueDelaySec).Subscribe(_ => DialogueManager.Instance.DisplayTextInfo([text])).AddTo(this);
    }

    // Skip the initial value: a floor may be its own scene, which loads while the last node is still the choice that led there.
    protected override void OnStarted() => _lastDialogue.Property.Skip(1).Subscribe(OnDialogueChanged).AddTo(this);
}
