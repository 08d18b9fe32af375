using System.Globalization;
using Dialogue;
using Dialogue.Views;
using TextTools;
using Tools;
using UITools;

// An answer that is paid: the player picks coins and notes until the sum is right.

public static class CurrencyExtensions
{
    public static string Write(this Currency currency, int amount) =>
        $"{StringUtils.FormatNumbersToCurrentCulture(amount.ToString(CultureInfo.InvariantCulture), true)} {currency.Symbol}";
}
