/*
 * Writes a price: the number formatted for the current culture, then the currency's symbol.
 */
using System.Globalization;
using Tools;

public static class CurrencyExtensions
{
    public static string Write(this Currency currency, int amount) =>
        $"{StringUtils.FormatNumbersToCurrentCulture(amount.ToString(CultureInfo.InvariantCulture), true)} {currency.Symbol}";
}
