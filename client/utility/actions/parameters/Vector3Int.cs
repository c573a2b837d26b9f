/*
 * Holds three whole-number coordinates as a mutable value, copied on assignment.
 */
namespace Trailvex.Client.Utility;

public struct Vector3Int(int x, int y, int z)
{
    public int X = x;
    public int Y = y;
    public int Z = z;
}
