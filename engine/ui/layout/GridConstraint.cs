/*
 * Tells GridLayoutGroup which count is fixed, or to derive both from its own size.
 */
namespace Trailvex.Engine;

public enum GridConstraint { Flexible, FixedColumnCount, FixedRowCount }
