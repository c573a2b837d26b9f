using System.Globalization;

namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Decimal : ConfiguredAnyActionNumberParam<decimal>
{
    protected override NumberStyles Style => NumberStyles.Number;
}
