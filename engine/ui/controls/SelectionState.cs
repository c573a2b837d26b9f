/*
 * Lists the states a Selectable derives from its flags to choose its look.
 */
namespace Trailvex.Engine;

public enum SelectionState { Normal, Highlighted, Pressed, Selected, Disabled }
