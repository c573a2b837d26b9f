using System.Numerics;

namespace Trailvex.Client.Services;

/// <summary>Holds the rotation of the listener's head in space; scene objects themselves turn only in the plane.</summary>
public class AudioListenerHead : Component
{
    public Quaternion Rotation { get; set; } = Quaternion.Identity;
}
