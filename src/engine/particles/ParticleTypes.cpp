/*
 * Registers the attractor and the particle system as component types in one call.
 */
#include "engine/particles/ParticleTypes.hpp"

#include "engine/particles/ParticleSystem.hpp"
#include "engine/templates/ComponentTypes.hpp"

namespace engine {

void AddParticleTypes() { ComponentTypes::Add<ParticleAttractor, ParticleSystem>(); }

}
