using System.Globalization;
using Dialogue;
using Dialogue.Views;
using TextTools;
using Tools;
using UITools;

public static class CurrencyExtensions
{
    public static string Write(this Currency currency, int amount) =>
        $"{StringUtils.FormatNumbersToCurrentCulture(amount.ToString(CultureInfo.InvariantCulture), true)} {currency.Symbol}";
}
