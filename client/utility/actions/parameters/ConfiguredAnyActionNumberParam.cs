using System.Globalization;
using System.Numerics;

namespace Trailvex.Client.Utility;

/// <summary>A number that is stored as text, written the same way on every device.</summary>
public abstract class ConfiguredAnyActionNumberParam<T> : ConfiguredAnyActionStringParam<T> where T : struct, INumber<T>
{
    protected virtual NumberStyles Style => NumberStyles.Integer;

    public override bool TryConvertString(out T result) => T.TryParse(Value, Style, CultureInfo.InvariantCulture, out result);
}
