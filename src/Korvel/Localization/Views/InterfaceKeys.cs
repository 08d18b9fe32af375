/*
 * Looks up each authored key in the interface texts and pairs the field name with the fault found;
 * keys without a fault yield nothing.
 */
using Tools;

namespace Localization;

/// <summary>Validates the localisation keys authored on views.</summary>
internal static class InterfaceKeys
{
    public static IEnumerable<(string Field, string Fault)> FindFaults(string field, params IEnumerable<string> keys)
    {
        var texts = Assets.Load<GameTextDictionaryVariable>(GameText.InterfaceTexts);
        return from key in keys
               let fault = texts.FindFault(key)
               where fault != null
               select (field, fault);
    }
}
