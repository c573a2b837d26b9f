/*
 * Picks where GridLayoutGroup puts its first child; right and lower corners mirror the cell
 * indices.
 */
namespace Trailvex.Engine;

public enum GridCorner { UpperLeft, UpperRight, LowerLeft, LowerRight }
