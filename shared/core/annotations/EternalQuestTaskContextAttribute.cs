/*
 * Fixes ContextType to IEternalQuestTaskContext; its allowed targets come from
 * ContextBasedAttribute.
 */
namespace OskelShared.Package.Core;

public class EternalQuestTaskContextAttribute() : ContextAttribute(typeof(IEternalQuestTaskContext));
