using Localization;
using TextTools;
using Tools;

/// <summary>Lists the names to thank, one on each line.</summary>
public sealed class SpecialThanksListText : BasicText
{
    [Authored] private StringArrayDataHolder _specialThanksList = null!;

    protected override void OnEnabled() => SetText(
        $"{new LocalizedString("Credits/SpecialThanks/2").GetText()}\n\n{string.Concat(_specialThanksList.Value.Order(StringComparer.InvariantCulture).Select(static name => $"<b>{name}</b>\n"))}");
}
