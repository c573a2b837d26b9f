/*
 * Tells listeners of SkillContext.OnStateChanged which skill changed, from what to what.
 */
namespace OskelShared.Package.Simulation;

public delegate void SkillStateChangedDelegate(SkillContext skillCtx, SkillContext.State prevState, SkillContext.State newState);
