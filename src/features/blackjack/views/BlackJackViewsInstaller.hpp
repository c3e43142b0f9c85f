#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::BlackJack {

// Makes the table's components known to templates. Once a program.
void AddBlackJackViews();
// Binds what shows the hands, in the scope of the table's scene.
void InstallBlackJackViews(engine::Scope& scope);

}
