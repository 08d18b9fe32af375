/*
 * Reports each untargeted kunai as typed correctly, so that the usual throw clears the field, then
 * resets the typing input.
 */
using InputSystemTools;
using Tools;

namespace Zephrin;

/// <summary>For developers: answers every kunai on the field.</summary>
public sealed class ZephrinClearer : Component, ITriggerable
{
    [Authored] private KunaiCollectionReactiveDataHolder _currentKunai = null!;
    [Authored] private VirtualKeyboardInputData _inputData = null!;

    public void Trigger(SceneObject? source = null)
    {
        // ToArray finishes the query before the first event, because each match marks a kunai as
        // targeted and would alter the filter.
        foreach (var romaji in _currentKunai.Value.Where(static kunai => !kunai.IsTargeted).Select(static kunai => kunai.Romanji).ToArray())
            ZephrinEvents.Instance.InputSucceded(romaji, romaji);
        _inputData.Reset();
    }
}
