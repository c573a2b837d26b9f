/*
 * Fixes ContextType to IEternalGameEventContext through the constructor of ContextAttribute.
 */
namespace OskelShared.Package.Core;

public class EternalGameEventContextAttribute() : ContextAttribute(typeof(IEternalGameEventContext));
