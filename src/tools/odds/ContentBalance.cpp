/*
 * Parses the balance tables from the content as soon as the object is made.
 */
#include "tools/odds/ContentBalance.hpp"

namespace Tools {

ContentBalance::ContentBalance() { _parser.InitializeFromContent(); }

}
