/*
 * Tells the ends of a connection apart; NodePort.Connect goes from Output to Input.
 */
namespace Trailvex.Engine;

public enum PortDirection { Input, Output }
