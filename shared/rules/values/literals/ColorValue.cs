/*
 * Holds a colour literal whose float channels stay as given, while the byte channels are worked
 * out on each read and serve DescribeValue.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
public sealed class ColorValue : ConcreteValue<ColorValue>
{
    public Color Value = new(0, 0, 0);

    public ColorValue() { }
    public ColorValue(float red, float green, float blue, float alpha) => Value = new(red, green, blue, alpha);

    [JsonIgnore] public float Red => Value.R;
    [JsonIgnore] public float Green => Value.G;
    [JsonIgnore] public float Blue => Value.B;
    [JsonIgnore] public float Alpha => Value.A;
    [JsonIgnore] public byte RedByte => ToByte(Red);
    [JsonIgnore] public byte GreenByte => ToByte(Green);
    [JsonIgnore] public byte BlueByte => ToByte(Blue);
    [JsonIgnore] public byte AlphaByte => ToByte(Alpha);

    public override string DescribeValue => $"Color({RedByte}, {GreenByte}, {BlueByte}, {AlphaByte})";
    /// <summary>
    /// Compares the stored colours, not the bytes, so channels of 0.5 and 0.501 differ although
    /// both read as 128.
    /// </summary>
    public override bool IsEqualTo(IValue? other) => other is ColorValue color && color.Value == Value;

    /// <summary>
    /// Rounds because the cast alone would drop the fraction, and clamps because a channel may lie
    /// outside 0 to 1: 1.5 gives 382.5, then 382, then 255.
    /// </summary>
    private static byte ToByte(float channel) => (byte)Math.Clamp(Math.Round((double)(channel * 255f)), 0, 255);
}
