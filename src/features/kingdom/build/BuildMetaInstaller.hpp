#pragma once

namespace Features::Kingdom {

// Makes the building site known: its mode, its panel and their components.
void AddBuildMeta();

}
