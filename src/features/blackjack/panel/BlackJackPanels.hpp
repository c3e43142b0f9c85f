#pragma once

namespace engine {
class Scope;
}

namespace Features::BlackJack {

// Makes the panels around the table known to templates and to the panel service.
void AddBlackJackPanels();
// Binds IBlackJackEventButtons, which timed content asks for its buttons.
void InstallEventButtons(engine::Scope& scope);

}
