/*
 * Chooses whether GridLayoutGroup fills its cells row by row or column by column.
 */
namespace Trailvex.Engine;

public enum GridAxis { Horizontal, Vertical }
