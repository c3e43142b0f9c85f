#pragma once

namespace Ui {

// Makes the small components that every screen uses known to templates.
void AddUiComponents();

}
