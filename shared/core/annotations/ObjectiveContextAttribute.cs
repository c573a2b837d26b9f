/*
 * Fixes ContextType to ObjectiveContext for the class, field or property it marks.
 */
namespace OskelShared.Package.Core;

public class ObjectiveContextAttribute() : ContextAttribute(typeof(ObjectiveContext));
