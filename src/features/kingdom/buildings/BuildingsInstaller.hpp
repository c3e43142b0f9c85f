#pragma once

namespace engine {
class Scope;
}

namespace Features::Kingdom {

// Binds IBiomeFactory, which puts islands with their buildings into scenes.
void InstallBuildings(engine::Scope& scope);
// Makes the parts of a building known to templates.
void AddBuildings();

}
