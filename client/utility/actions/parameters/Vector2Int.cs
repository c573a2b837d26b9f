/*
 * Holds two whole-number coordinates as a mutable value, copied on assignment.
 */
namespace Trailvex.Client.Utility;

public struct Vector2Int(int x, int y)
{
    public int X = x;
    public int Y = y;
}
