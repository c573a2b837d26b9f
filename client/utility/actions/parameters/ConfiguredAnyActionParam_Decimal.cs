/*
 * Stores a decimal as text, read with the invariant culture.
 */
using System.Globalization;

namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Decimal : ConfiguredAnyActionNumberParam<decimal>
{
    /// <summary>
    /// Allows a decimal point and thousands separators: "1,234.5" gives 1234.5.
    /// </summary>
    protected override NumberStyles Style => NumberStyles.Number;
}
