/*
 * Tells apart the kinds of first-time area that an FTUEMissionArea can be.
 */
namespace OskelShared.Package.Simulation;

public enum FTUEMissionType { NormalFTUE, PaceCalibration, PaceTesting, TapThroughTutorial, IndoorModeTesting }
