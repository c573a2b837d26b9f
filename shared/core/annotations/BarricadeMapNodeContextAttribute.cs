/*
 * Fixes ContextType to IMapBarricadeNodeContext, so a target names no type itself.
 */
namespace OskelShared.Package.Core;

public class BarricadeMapNodeContextAttribute() : ContextAttribute(typeof(IMapBarricadeNodeContext));
