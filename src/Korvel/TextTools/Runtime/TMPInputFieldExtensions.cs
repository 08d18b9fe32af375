using Tools;

namespace TextTools;

public static class TMPInputFieldExtensions
{
    /// <summary>Submits the field as if the player had confirmed it.</summary>
    public static void TriggerSubmit(this TextField field) => field.Object.TriggerSubmit();
}
