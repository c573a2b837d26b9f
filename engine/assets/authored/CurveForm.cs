/*
 * Converts a curve by way of a list of pairs, so [[0, 1], [2, 5]] becomes keys at times 0 and 2;
 * if no list results, it gives null.
 */
using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>A curve: its keys as <c>[[time, value], …]</c>.</summary>
internal sealed class CurveForm : AuthoredForm
{
    public override object? Read(AuthoredToken token, AuthoredReader reader) =>
        reader.Read(token, typeof(List<(float Time, float Value)>)) is List<(float Time, float Value)> keys
            ? new Curve([.. keys.Select(key => new CurveKey(key.Time, key.Value))])
            : null;

    public override JToken Write(object value, AuthoredWriter writer) => new JArray(((Curve)value).Keys.Select(key => new JArray(key.Time, key.Value)));
}
