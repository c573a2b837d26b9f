/*
 * Fixes ContextType to IEternalGameEventTaskContext, a separate type from the event's own context.
 */
namespace OskelShared.Package.Core;

public class EternalGameEventTaskContextAttribute() : ContextAttribute(typeof(IEternalGameEventTaskContext));
