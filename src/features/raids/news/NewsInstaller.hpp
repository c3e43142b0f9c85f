#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Raids {

// Binds what tells the player of attacks.
void InstallNews(engine::Scope& scope);
void AddNewsPanel();

}
