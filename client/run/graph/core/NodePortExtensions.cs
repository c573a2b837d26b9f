using System.Globalization;

namespace Trailvex.Client.Run;

/// <summary>Reads an input as a number of another type; null is 0.</summary>
internal static class NodePortExtensions
{
    public static float GetInputFloat(this NodePort port) => Convert.ToSingle(port.GetInputValue(), CultureInfo.InvariantCulture);

    /// <summary>Rounds halves to the even neighbour.</summary>
    public static int GetInputInt(this NodePort port) => Convert.ToInt32(port.GetInputValue(), CultureInfo.InvariantCulture);
}
