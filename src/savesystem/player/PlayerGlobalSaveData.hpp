#pragma once

#include "savesystem/PlayerGlobalSaveData.hpp"
