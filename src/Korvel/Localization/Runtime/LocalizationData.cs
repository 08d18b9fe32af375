/*
 * Turns rows of a tab-separated table into LocalizedEntry objects, each given its key and the cell
 * found under the translation header.
 */
using Tools;

namespace Localization;

/// <summary>The table of all texts of the interface.</summary>
public sealed class LocalizationData : CSVLocalizedDictionaryData
{
    public const string TranslationHeaderKey = "Translation";

    protected override char Separator => '\t';

    protected override bool MakesEntriesOnDemand => true;

    protected override object GenerateDictionaryEntry(string key, string content) =>
        new LocalizedEntry(key, GetLocalizedContent(TranslationHeaderKey, content));
}
