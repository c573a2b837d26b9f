/*
 * Fixes ContextType to ISingleplayerMapContext, so a target names no type itself.
 */
namespace OskelShared.Package.Core;

public class SingleplayerMapContextAttribute() : ContextAttribute(typeof(ISingleplayerMapContext));
