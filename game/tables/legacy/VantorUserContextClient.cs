/*
 * Adds nothing to VantorUserContext but a type name of its own.
 */
namespace Vantor.Table;

public class VantorUserContextClient : VantorUserContext;
