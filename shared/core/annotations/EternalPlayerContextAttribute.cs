/*
 * Fixes ContextType to IEternalPlayerContext, so marked content is evaluated against it.
 */
namespace OskelShared.Package.Core;

public class EternalPlayerContextAttribute() : ContextAttribute(typeof(IEternalPlayerContext));
