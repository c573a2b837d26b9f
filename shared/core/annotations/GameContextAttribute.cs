/*
 * Fixes ContextType to IGameContext, so marked content is evaluated against it.
 */
namespace OskelShared.Package.Core;

public class GameContextAttribute() : ContextAttribute(typeof(IGameContext));
