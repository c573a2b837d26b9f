/*
 * Fixes ContextType to ExpositionObjectiveContext, where ObjectiveContextAttribute names
 * ObjectiveContext instead.
 */
namespace OskelShared.Package.Core;

public class ExpositionObjectiveContextAttribute() : ContextAttribute(typeof(ExpositionObjectiveContext));
