#pragma once

#include "savesystem/PlayerSaveLoadService.hpp"
